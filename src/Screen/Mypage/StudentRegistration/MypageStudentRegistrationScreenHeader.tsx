import { ScreenHeader } from '@/Component/Header'

export const MypageStudentRegistrationScreenHeader = () => <ScreenHeader LeftComponents="BACK_BUTTON" />
