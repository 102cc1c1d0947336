/*
 * Shows inputs of the research registration in three settings. The registration form keeps its
 * values in the upload screen's store, where its bottom button can work with them too. The method
 * cards and the earlier inputs keep theirs in local state, which is gone when the sample closes.
 * The cost page stands by itself in a scroll view.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { UploadMethod } from '@/Model/enumerations'
import { ResearchUploadBottomButton } from '@/Screen/Research/Unopened/Upload/Button/ResearchUploadBottomButton'
import { ResearchUploadEstimateCostPage } from '@/Screen/Research/Unopened/Upload/EstimateCost/ResearchUploadEstimateCostPage'
import {
  ResearchContentInput,
  ResearchLinkInput,
  ResearchOrganizationInput,
  ResearchPersonalInfoProcessorContactInput,
  ResearchPurposeInput,
  ResearchTargetInput,
  ResearchTitleInput,
  ResearchTypeInput,
  ResearchUploadMethodCard,
  ResearchUploadMethodInputV2,
} from '@/Segment/ResearchForm'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchUploadScreenStore } from '@/Store/Research/researchUploadScreenStore'
import type { Samples } from './samples'

/**
 * Gives just the methods as long as their values are strings; a numeric TypeScript enum would list
 * its names here as well.
 */
const allMethods = Object.values(UploadMethod)

/** The registration that the app itself could show: the buttons lead through its steps, and register in earnest. */
const RegistrationForm = () => {
  // Takes the whole store, so any change in it redraws the form. Each input hands over only the
  // fields it changes and relies on the setter to keep the rest.
  const { researchUploadInput: input, setResearchUploadInput: setInput } = useResearchUploadScreenStore()
  // Written to `subEmail` with each press on a method, even one that clears the choice: pressing
  // the chosen method again sets `uploadMethod` to undefined but still passes the email.
  const email = useUserStore(state => state.user.email)
  return (
    <>
      <ScrollView contentContainerStyle={styles.form}>
        <ResearchUploadMethodInputV2
          screenType="UPLOAD"
          allowingMethods={allMethods}
          uploadMethod={input.uploadMethod}
          toggleUploadMethod={method =>
            setInput({ uploadMethod: method === input.uploadMethod ? undefined : method, subEmail: email })
          }
        />
        <ResearchTypeInput
          type={input.type}
          setType={type => setInput({ type })}
          uploadMethod={input.uploadMethod}
        />
        <ResearchTitleInput title={input.title} setTitle={title => setInput({ title })} />
        <ResearchContentInput content={input.content} setContent={content => setInput({ content })} />
        <ResearchPurposeInput purpose={input.purpose} setPurpose={purpose => setInput({ purpose })} />
        <ResearchOrganizationInput
          organization={input.organization}
          setOrganization={organization => setInput({ organization })}
        />
        <ResearchLinkInput
          link={input.originalLink}
          setLink={originalLink => setInput({ originalLink })}
          validLink={input.validLink}
          setValidLink={validLink => setInput({ validLink })}
        />
      </ScrollView>
      <ResearchUploadBottomButton />
    </>
  )
}

const MethodCards = () => {
  // Undefined means that no card is chosen. Pressing another card moves the choice, and pressing
  // the chosen one clears it. The partner method is passed as unavailable, with the message that
  // explains why.
  const [method, setMethod] = useState<UploadMethod>()
  return (
    <ScrollView contentContainerStyle={styles.form}>
      {allMethods.map(each => (
        <ResearchUploadMethodCard
          key={each}
          method={each}
          uploadMethod={method}
          available={each !== 'PARTNER_EXCLUSIVE'}
          unavailableMessage="파트너만 사용할 수 있어요"
          onPress={pressed => setMethod(pressed === method ? undefined : pressed)}
        />
      ))}
    </ScrollView>
  )
}

/**
 * Two inputs that are filled by hand and sent nowhere. The contact input handles two values: the
 * contact itself and whether personal information is collected, which starts as false.
 */
const EarlierInputs = () => {
  const [target, setTarget] = useState('')
  const [contact, setContact] = useState('')
  const [collects, setCollects] = useState(false)
  return (
    <View style={styles.form}>
      <ResearchTargetInput target={target} setTarget={setTarget} />
      <ResearchPersonalInfoProcessorContactInput
        contact={contact}
        setContact={setContact}
        collectPersonalInfo={collects}
        setCollectPersonalInfo={setCollects}
      />
    </View>
  )
}

/**
 * The keys are what the gallery lists and shows as each sample's title, so they must be unique
 * within this area.
 */
export const researchFormSamples: Samples = {
  ResearchUploadEstimateCostPage: () => (
    <ScrollView>
      <ResearchUploadEstimateCostPage />
    </ScrollView>
  ),
  // The button takes no props, so it is shown with the form that fills the store.
  ResearchUploadBottomButton: () => <RegistrationForm />,
  ResearchUploadMethodCard: () => <MethodCards />,
  'Earlier form inputs': () => <EarlierInputs />,
}

/**
 * Shared by all three form layouts above, which read it only when they draw.
 */
const styles = StyleSheet.create({ form: { gap: 28, padding: 16 } })
