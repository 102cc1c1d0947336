// What a project is about, each field bound to the editing form.
import { SectionContainer } from '@/Component/Container'
import {
  ResearchContentInput,
  ResearchLinkInput,
  ResearchOrganizationInput,
  ResearchPurposeInput,
  ResearchTitleInput,
} from '@/Segment/ResearchForm'
import { useEditField, useIsFullEdit } from '../editForm'

/**
 * The link as written and the valid link are two form fields, and hasWholeDescription wants both
 * filled before the edit can be saved from the detail step.
 */
export const ResearchEditLinkSection = () => {
  const [link, setLink] = useEditField('originalLink')
  const [validLink, setValidLink] = useEditField('validLink')
  return (
    <SectionContainer>
      <ResearchLinkInput
        link={link}
        setLink={setLink}
        validLink={validLink}
        setValidLink={setValidLink}
        editable={useIsFullEdit()}
      />
    </SectionContainer>
  )
}

/**
 * Editable in a full edit only. The hook sits inside the JSX, which is sound because nothing
 * returns before it.
 */
export const ResearchEditTitleSection = () => {
  const [title, setTitle] = useEditField('title')
  return (
    <SectionContainer>
      <ResearchTitleInput title={title} setTitle={setTitle} editable={useIsFullEdit()} />
    </SectionContainer>
  )
}

/**
 * The one field in this file with no lock: its input gets no editable flag in either scope.
 */
export const ResearchEditContentSection = () => {
  const [content, setContent] = useEditField('content')
  return (
    <SectionContainer>
      <ResearchContentInput content={content} setContent={setContent} />
    </SectionContainer>
  )
}

/**
 * Locked outside a full edit, though an empty purpose still keeps the detail step from being
 * saved.
 */
export const ResearchEditPurposeSection = () => {
  const [purpose, setPurpose] = useEditField('purpose')
  return (
    <SectionContainer>
      <ResearchPurposeInput purpose={purpose} setPurpose={setPurpose} editable={useIsFullEdit()} />
    </SectionContainer>
  )
}

/**
 * Follows the same lock as the title and the purpose.
 */
export const ResearchEditOrganizationSection = () => {
  const [organization, setOrganization] = useEditField('organization')
  return (
    <SectionContainer>
      <ResearchOrganizationInput
        organization={organization}
        setOrganization={setOrganization}
        editable={useIsFullEdit()}
      />
    </SectionContainer>
  )
}
