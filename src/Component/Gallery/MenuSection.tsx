/*
 * Renders the three-dot menu and the dropdowns with live callbacks. Whatever is picked in any of
 * them goes into one shared piece of state, and the heading at the top shows the latest pick. That
 * makes it visible that a callback ran and which entry it carried.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PencilSymbol, XSymbol } from '@/Component/Symbol'
import { H4 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { BlankDropdown, BorderedDropdown, BorderlessDropdown, CustomDropdown } from '../Dropdown'
import { ThreeDotMenu } from '../Menu'
import { GallerySection, Samples } from './GallerySection'

const { grey } = themeColors()

/**
 * 67 entries run from 14 (index 0) to 80 (index 66). The value is a number while the display name
 * is the same number as text.
 */
const ages = Array.from({ length: 67 }, (_, index) => ({ value: index + 14, displayName: `${index + 14}` }))
const purposes = ['비즈니스 창업', '비즈니스 마케팅', '학술', '기타'].map(name => ({
  value: name,
  displayName: name,
}))

export const MenuSection = () => {
  // Starts as "없음" and is replaced by each pick. The default texts and values given to the
  // dropdowns below don't pass through here, so the heading starts at "없음" even though a dropdown
  // has a default.
  const [chosen, setChosen] = useState('없음')
  // Both menus share this array, which is rebuilt on each render. The entries differ on purpose of
  // coverage: with an icon, with an icon and marked as selected, and with a long text and no icon,
  // which stores a shorter form of its label.
  const menuOptions = [
    { text: '수정하기', Icon: <PencilSymbol size={17} />, onSelect: () => setChosen('수정하기') },
    {
      text: '삭제하기',
      Icon: <XSymbol size={12} color={grey.icon} />,
      selected: true,
      // Picking an entry changes only the heading; the `selected` mark is a constant and stays on
      // this one.
      onSelect: () => setChosen('삭제하기'),
    },
    { text: '이 사용자가 쓴 글 보지 않기', onSelect: () => setChosen('보지 않기') },
  ]
  // Reads only `displayName`, so it fits lists whose values are numbers as well as those with
  // strings: `{ value: 14, displayName: '14' }` stores "14".
  const select = ({ displayName }: { displayName: string }) => setChosen(displayName)
  // `defaultValue` is `purposes[2]`, the very object that is in `data`, so it matches even when
  // compared by identity. For that entry `buttonText` returns "목적: 학술".
  return (
    <GallerySection title="Menu, Dropdown">
      <H4>{`고른 것: ${chosen}`}</H4>
      <Samples name="ThreeDotMenu">
        <View style={styles.bothEnds}>
          <ThreeDotMenu menuOptions={menuOptions} accessibilityLabel="왼쪽 메뉴" />
          <ThreeDotMenu
            menuOptions={menuOptions}
            triggerIconStyle={{ size: 14 }}
            optionsContainerStyle={{ marginTop: 18 }}
            optionsContainerWidthRatio={50}
            accessibilityLabel="오른쪽 메뉴"
          />
        </View>
      </Samples>
      <Samples name="BorderlessDropdown">
        <BorderlessDropdown
          data={ages}
          onSelect={select}
          buttonStyle={{ width: 120, backgroundColor: '#EDF5FD' }}
          props={{ defaultButtonText: '40', accessibilityLabel: '최소 나이' }}
        />
        <BorderlessDropdown
          data={purposes}
          onSelect={select}
          buttonStyle={{ backgroundColor: '#f2f2f2' }}
          buttonTextStyle={{ color: grey.mild }}
          props={{ defaultButtonText: 'disabled', disabled: true }}
        />
      </Samples>
      <Samples name="BorderedDropdown, BlankDropdown, CustomDropdown">
        <BorderedDropdown data={purposes} onSelect={select} props={{ defaultButtonText: '목적 선택' }} />
        <BlankDropdown
          data={purposes}
          onSelect={select}
          buttonStyle={{ borderBottomWidth: 1, borderColor: '#999999' }}
          props={{ defaultButtonText: '건의 유형을 선택해주세요' }}
        />
        <CustomDropdown
          data={purposes}
          onSelect={select}
          hideIcon
          buttonText={({ displayName }) => `목적: ${displayName}`}
          props={{ defaultValue: purposes[2] }}
        />
      </Samples>
    </GallerySection>
  )
}

/**
 * `space-between` pushes the two triggers to opposite edges, so a menu can be tried from the left
 * and from the right.
 */
const styles = StyleSheet.create({ bothEnds: { flexDirection: 'row', justifyContent: 'space-between' } })
