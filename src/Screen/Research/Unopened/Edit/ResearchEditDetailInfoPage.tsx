/*
 * Stacks the sections for a project's description, from its link to the contact email. Each
 * section binds itself to the editing form, and those that may be locked ask for the edit scope on
 * their own.
 */
import { StyleSheet, View } from 'react-native'
import { PageHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { useEditField } from './editForm'
import {
  ResearchEditContentSection,
  ResearchEditLinkSection,
  ResearchEditOrganizationSection,
  ResearchEditPurposeSection,
  ResearchEditTitleSection,
} from './Section/descriptionSections'
import { ResearchEditPersonalInfoProcessorSectionV2 } from './Section/ResearchEditPersonalInfoProcessorSectionV2'
import { ResearchEditSubEmailSection } from './Section/ResearchEditSubEmailSection'

export const ResearchEditDetailInfoPage = () => {
  // Changes the heading only: ZERO_REWARD gets the wording for project information, every other
  // method, or none, the one for details.
  const [uploadMethod] = useEditField('uploadMethod')
  return (
    <View style={styles.page}>
      <PageHeader text={uploadMethod === 'ZERO_REWARD' ? '프로젝트 정보 입력' : '상세 정보 입력'} />
      <ResearchEditLinkSection />
      <ResearchEditPersonalInfoProcessorSectionV2 />
      <ResearchEditTitleSection />
      <ResearchEditContentSection />
      <ResearchEditPurposeSection />
      <ResearchEditOrganizationSection />
      <ResearchEditSubEmailSection />
    </View>
  )
}

const styles = StyleSheet.create({ page: { gap: moderateScale(32) } })
