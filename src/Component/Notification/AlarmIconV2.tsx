import { BellSymbol } from '@/Component/Symbol'

/** The outline bell of the headers, in the weight of their other drawings. */
export const AlarmIconV2 = () => <BellSymbol size={24} color="#25282B" strokeWidth={1.5} />
