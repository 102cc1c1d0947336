/*
 * Fills a FreeStylePopup with texts above buttons and hands it the owner's setter and the options;
 * of these only buttonVertical is read here.
 */
import type { ReactElement } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { FreeStylePopup } from './FreeStylePopup'
import { ModalButtons } from './ModalButtons'
import type { DismissableProps } from './ModalOptions'
import { ModalTexts } from './ModalTexts'

interface Props extends DismissableProps {
  /**
   * Comes after the width of 84%, so a width given here wins.
   */
  containerStyle?: StyleProp<ViewStyle>
  header?: string
  /**
   * Also names the popup; where it is missing or empty, the header does.
   */
  title?: string
  titleStyle?: StyleProp<TextStyle>
  content?: string
  Buttons: ReactElement[]
}

/** The usual card in the middle: texts and buttons. */
export const StandardPopup = ({
  setModalVisible,
  options,
  containerStyle,
  header,
  title,
  titleStyle,
  content,
  Buttons,
}: Props) => (
  <FreeStylePopup
    name={title || header || ''}
    setModalVisible={setModalVisible}
    options={options}
    containerStyle={[{ width: '84%' }, containerStyle]}
  >
    <ModalTexts header={header} title={title} titleStyle={titleStyle} content={content} />
    <ModalButtons Buttons={Buttons} vertical={options?.buttonVertical} />
  </FreeStylePopup>
)
