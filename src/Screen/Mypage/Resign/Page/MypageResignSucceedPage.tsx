/*
 * Tells the member that the account is gone and leaves the way out to the screen through
 * onConfirm.
 */
import { EmptyGuide } from '@/Component/Container'

export const MypageResignSucceedPage = ({ onConfirm }: { onConfirm: () => void }) => (
  <EmptyGuide
    title="탈퇴가 완료되었어요."
    text="언제든 다시 톨바네를 찾아주세요."
    button={{ text: '확인', onPress: onConfirm }}
  />
)
