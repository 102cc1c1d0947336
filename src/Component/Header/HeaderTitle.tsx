import { ScreenHeader__TitleText } from '@/Component/Theme/StyledText'

/** Nothing without a title: a screen reader would stop at an empty heading. */
export const HeaderTitle = ({ title }: { title: string }) =>
  title ? (
    <ScreenHeader__TitleText role="heading" style={{ textAlign: 'center' }}>
      {title}
    </ScreenHeader__TitleText>
  ) : null
