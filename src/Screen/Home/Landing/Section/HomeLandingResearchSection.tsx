/*
 * Lists the first participatable projects under a heading, or shows the NoResearches box when
 * there are none.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { useParticipatableProjects } from '@/Store/Research/participatableProjects'
import { HomeLandingIconTitle } from '../HomeLandingIconTitle'
import { ProjectPicture } from '../Resource/titlePictures'
import { HomeLandingResearchRow } from './HomeLandingResearchRow'
import { NoResearches } from './NoResearches'

/**
 * Upper limit only: of 5 projects the first 2 are shown, of 1 just that one. The rows get indexes
 * 0 and 1, which they also write to the log.
 */
const SHOWN_PROJECTS = 2

/** The first projects that the member can take part in now. */
export const HomeLandingResearchSection = () => {
  const { participatableResearches } = useParticipatableProjects()
  return (
    <SectionContainer>
      <HomeLandingIconTitle Icon={<ProjectPicture />} title="유저 프로젝트 모음" style={styles.title} />
      {participatableResearches.length === 0 && <NoResearches />}
      {participatableResearches.slice(0, SHOWN_PROJECTS).map((research, index) => (
        <HomeLandingResearchRow key={research._id} research={research} index={index} />
      ))}
    </SectionContainer>
  )
}

const styles = StyleSheet.create({ title: { marginBottom: 16 } })
