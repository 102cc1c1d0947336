/*
 * Fills the blocking page with a request to update the app, a list of what is new and a button
 * that opens the store. The list comes from the service constants; the other texts are fixed.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { openAppStore } from '@/Navigation/outsidePages'
import { font } from '@/Resource/font'
import { UpdateGuide } from '@/Segment/Update/UpdateGuide'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { BlockingPage } from '../BlockingPage'
import { BlockingPageLogo } from '../BlockingPageLogo'

/**
 * Each entry is its own key, so the entries should differ from one another.
 */
const UpdateList = ({ updates }: { updates: string[] }) => (
  <>
    <H1 style={styles.header}>업데이트 내역</H1>
    {updates.map(update => (
      <H2 key={update} style={styles.update}>{`  • ${update}`}</H2>
    ))}
  </>
)

/** The only way on is the store. */
export const ForceUpdateScreen = () => {
  // Read once, when the screen mounts: a later change of the constants doesn't alter the page. The
  // default covers a missing list, and an empty one leaves out the heading too. The version info
  // itself must exist, since it is taken apart here.
  const [{ updateList = [] }] = useState(() => useDynamicServiceConstant.getState().APP_VERSION_INFO)
  return (
    <BlockingPage
      Top={<View style={styles.top} />}
      Logo={<BlockingPageLogo />}
      title={'톨바네 앱\n업데이트 안내'}
      text={
        '보다 나은 서비스 이용을 위해\n지금 바로 업데이트 후 톨바너분들과 소통하고,\n다양한 프로젝트를 진행해보세요.'
      }
      AboveButton={
        <View style={styles.guide}>
          <UpdateGuide color={grey.white} />
        </View>
      }
      button={{ text: '업데이트 하러 가기', onPress: openAppStore }}
    >
      {updateList.length > 0 && <UpdateList updates={updateList} />}
    </BlockingPage>
  )
}

/**
 * The components above use these constants only when they render, by which time the whole module
 * has run.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  top: { height: moderateScale(72) },
  header: {
    marginTop: moderateScale(36),
    marginBottom: moderateScale(4),
    ...font.semibold,
    color: grey.white,
  },
  update: { lineHeight: moderateScale(24), color: grey.white },
  guide: { marginBottom: moderateScale(8) },
})
