import { StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

const { grey, blue } = themeColors()

export const targetStyles = StyleSheet.create({
  /** Two radio buttons side by side. */
  choices: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    marginTop: moderateScale(10),
    paddingVertical: moderateScale(12),
    borderRadius: 10,
    backgroundColor: '#EEEEEE',
  },
  chosen: { backgroundColor: blue.mild },
  chosenText: { ...font.semibold, color: blue.text },
  /** Someone who has to choose reads dark words. */
  openText: { color: grey.main },
})
