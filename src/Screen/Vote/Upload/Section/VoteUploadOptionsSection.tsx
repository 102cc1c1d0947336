/*
 * Edits the options of the vote, one row each with a picture, a text and, from a certain index on,
 * a remove button. The list lives in the upload store; rows get their option from the parent and
 * send changes back by the option's index. A picture in one row changes the width of the picture
 * area in all of them. Uploading locks the rows and the button for adding.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { PillButton } from '@/Component/Button'
import { FastImageContainer, SectionContainer } from '@/Component/Container'
import { BlackTextInput, growing } from '@/Component/Input'
import { CameraSymbolV2, XSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getVoteUploadLogName, type VoteUploadOption } from '@/Model/voteUpload'
import { getFieldLook } from '../../Input/fieldLook'
import { useVoteUploadStore } from '../voteUploadStore'
import { PictureRemoveButton } from './PictureRemoveButton'

/** The first two options stay: a vote needs them. */
const FIRST_REMOVABLE_KEY = 2

export const VoteUploadOptionsSection = () => {
  const options = useVoteUploadStore(state => state.options)
  const uploading = useVoteUploadStore(state => state.uploading)
  const { addOption } = useVoteUploadStore.getState()
  // One picture is enough to widen the picture area of each row, so that the texts still start at
  // the same place.
  const hasPictures = options.some(({ image }) => image)
  return (
    <SectionContainer style={styles.section}>
      {options.map((option, position) => (
        <OptionRow
          key={option.index}
          option={option}
          position={position}
          widePicture={hasPictures}
          editable={!uploading}
        />
      ))}
      <PillButton
        type="ADD_VOTE_OPTION"
        text="+ 항목 추가"
        props={{ onPress: addOption, disabled: uploading }}
        style={[styles.add, uploading && styles.locked]}
        textStyle={uploading && styles.lockedText}
      />
    </SectionContainer>
  )
}

interface RowProps {
  option: VoteUploadOption
  /**
   * The place in the list, from 0, used only for the spoken name. Store calls take the option's
   * index instead.
   */
  position: number
  /**
   * Depends on the whole list, so it can be true for a row that has no picture itself.
   */
  widePicture: boolean
  editable: boolean
}

/**
 * A row counts as filled with a picture or with text other than spaces, the same test that
 * isDraftComplete uses. The input spreads growing first and then names growing.style again, since
 * the later style prop would otherwise replace it.
 */
const OptionRow = ({ option, position, widePicture, editable }: RowProps) => {
  // index is the option's identity: it is the React key, the argument of the store's actions and
  // what the remove button is decided by. Indexes 0 and 1 get no such button, 2 and above do.
  const { index, content, image } = option
  const { appendVoteUploadLog, updateOptionImage, updateOptionContent, removeOption } =
    useVoteUploadStore.getState()
  // Counts from 1 by place, not by index: an option with index 4 in the third place is called 항목
  // 3.
  const name = `항목 ${position + 1}`

  // Without a second argument updateOptionImage is asked for a new picture, for an empty option as
  // well as for one to be replaced. The log entry is added at the press, whatever comes of the
  // picking.
  const pick = () => {
    appendVoteUploadLog(getVoteUploadLogName('ADD_OPTION_IMAGE'))
    updateOptionImage(index)
  }
  // 'DELETE' tells the same action to take the picture away; the text of the option is not touched
  // here.
  const remove = () => {
    appendVoteUploadLog(getVoteUploadLogName('REMOVE_OPTION_IMAGE'))
    updateOptionImage(index, 'DELETE')
  }

  return (
    <View style={[styles.row, getFieldLook(Boolean(content.trim() || image), editable)]}>
      <View style={[styles.pictureArea, widePicture && styles.wide]}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${name} 사진 ${image ? '바꾸기' : '추가'}`}
          disabled={!editable}
          activeOpacity={0.7}
          onPress={pick}
          style={styles.pictureButton}
        >
          {image ? (
            <FastImageContainer source={{ uri: image.uri }} style={styles.picture} />
          ) : (
            <View style={styles.pill}>
              <CameraSymbolV2 size={20} color={themeColors().grey.mild} />
            </View>
          )}
        </TouchableOpacity>
        {image && <PictureRemoveButton label={`${name} 사진 삭제`} disabled={!editable} onPress={remove} />}
      </View>
      <BlackTextInput
        multiline
        editable={editable}
        value={content}
        onChangeText={text => updateOptionContent(index, text)}
        maxLength={180}
        placeholder="항목 입력"
        accessibilityLabel={name}
        selectionColor={themeColors().purple.main}
        {...growing}
        style={[styles.field, growing.style, !editable && styles.lockedText]}
      />
      {index >= FIRST_REMOVABLE_KEY && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${name} 삭제`}
          disabled={!editable}
          onPress={() => removeOption(index)}
          style={styles.remove}
        >
          <View style={styles.disc}>
            <XSymbol size={8} />
          </View>
        </TouchableOpacity>
      )}
    </View>
  )
}

const { grey } = themeColors()
/**
 * The picture area stretches with a growing text, but no further than 156. Wide rows take 30% of
 * the width and at least 84 in height, against 52 by 52 without pictures. The row clips its
 * content to the rounded border.
 */
const styles = StyleSheet.create({
  section: { gap: moderateScale(8) },
  add: { alignSelf: 'stretch', marginTop: moderateScale(4) },
  locked: { backgroundColor: grey.disabled },
  lockedText: { color: grey.mild },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    borderWidth: 1,
    borderRadius: 10,
    overflow: 'hidden',
  },
  pictureArea: { alignSelf: 'stretch', width: 52, minHeight: 52, maxHeight: 156 },
  wide: { width: '30%', minHeight: 84 },
  pictureButton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 28,
    borderRadius: 14,
    backgroundColor: grey.inactive,
  },
  field: {
    flex: 1,
    paddingVertical: moderateScale(12),
    paddingHorizontal: moderateScale(8),
    fontSize: moderateScale(13),
    lineHeight: moderateScale(19),
    textAlignVertical: 'center',
  },
  remove: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: grey.mild,
  },
})
