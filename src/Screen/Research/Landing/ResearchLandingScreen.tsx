import { ResearchLandingContainer } from './ResearchLandingContainer'
import { ResearchLandingScreenProvider } from './ResearchLandingScreenProvider'

/** The project tab. */
export const ResearchLandingScreen = () => (
  <ResearchLandingScreenProvider opening={undefined}>
    <ResearchLandingContainer />
  </ResearchLandingScreenProvider>
)
