import { ScreenHeader__TitleText } from '@/Component/Theme/StyledText'

export const HeaderTitle = ({ title }: { title: string }) => (
  <ScreenHeader__TitleText role="heading" style={{ textAlign: 'center' }}>
    {title}
  </ScreenHeader__TitleText>
)
