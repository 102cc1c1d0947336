import { BottomButton } from '@/Component/Button'
import { barShare } from './barShare'

/** Says why there is nothing to do. */
export const UnavailableButton = ({ text }: { text: string }) => (
  <BottomButton flex={barShare.main} color="GREY" disabled text={text} />
)
