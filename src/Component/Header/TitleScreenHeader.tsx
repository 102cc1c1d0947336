/*
 * Centres a lone title in the raised bar; an empty title leaves the bar without a heading.
 */
import { HeaderTitle } from './HeaderTitle'
import { ScreenHeader__Container } from './ScreenHeader__Container'

export const TitleScreenHeader = ({ title }: { title: string }) => (
  <ScreenHeader__Container style={{ justifyContent: 'center' }}>
    <HeaderTitle title={title} />
  </ScreenHeader__Container>
)
