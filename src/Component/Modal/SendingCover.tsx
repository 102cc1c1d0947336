import { ModalWindow } from './ModalWindow'

/** Lies unseen over a page that sends what can't be taken back: nobody leaves or changes it before the answer has come. */
export const SendingCover = ({ sending }: { sending: boolean }) => (
  <ModalWindow name="잠시만 기다려 주세요" visible={sending} animationType="none" />
)
