/*
 * Binds the contact email to the editing form and fills an empty, locked one with the user's own
 * address.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { SectionContainer } from '@/Component/Container'
import { useUserStore } from '@/Store/Member/userStore'
import { useEditField, useIsFullEdit } from '../editForm'
import { ResearchSubEmailInput } from './ResearchSubEmailInput'

export const ResearchEditSubEmailSection = () => {
  const [subEmail, setSubEmail] = useEditField('subEmail')
  const [isActive, setIsActive] = useState(false)
  const isFullEdit = useIsFullEdit()

  // A locked field can't be left, and so never fills itself.
  const isMissing = !isActive && !isFullEdit && subEmail === ''
  // An effect event sees the latest setter without being a dependency. If the user has no email,
  // '' is written again, isMissing stays true, and the effect doesn't loop.
  const fill = useEffectEvent(() => setSubEmail(useUserStore.getState().user.email ?? ''))
  useEffect(() => {
    if (isMissing) fill()
  }, [isMissing])

  return (
    <SectionContainer>
      <ResearchSubEmailInput
        editable={isFullEdit}
        subEmail={subEmail}
        setSubEmail={setSubEmail}
        setIsActive={setIsActive}
      />
    </SectionContainer>
  )
}
