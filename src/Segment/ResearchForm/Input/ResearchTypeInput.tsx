/*
 * Lets the user choose how the data is collected, from those project types that the upload method
 * allows. The form around it holds the chosen value; the types come from the constants store and
 * are narrowed by `getOfferedTypes`. When the method changes, an effect empties a choice that no
 * longer fits. For methods paid by data, a hint explains why the list is shorter.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextInputSubText } from '@/Component/Text'
import { moderateScale } from '@/Helper/scale'
import type { UploadMethod } from '@/Model/enumerations'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { getResearchUploadMethodText } from '@/Store/Research/researchFacts'
import { useReading } from '@/Store/useReading'
import { FormDropdown } from '../FormDropdown'
import type { InputProps } from '../formProps'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'
import { getOfferedTypes, isPaidByData } from './researchTypes'

interface Props extends InputProps {
  editable?: boolean
  /** A value of the constant `PROJECT_TYPES`; empty while none is chosen. */
  type: string
  setType: (type: string) => void
  uploadMethod?: UploadMethod
}

export const ResearchTypeInput = ({ editable, type, setType, uploadMethod, style }: Props) => {
  const projectTypes = useDynamicResearchConstant(state => state.PROJECT_TYPES)
  const nonPayableTypes = useDynamicResearchConstant(state => state.nonPayableResearchTypes)
  const methodName = useReading(() => getResearchUploadMethodText(uploadMethod))

  const allTypes = getOfferedTypes(projectTypes)
  const offeredTypes = getOfferedTypes(projectTypes, { uploadMethod, nonPayableTypes })
  // Looked up among the types as they are without a method, so a choice that the present method
  // doesn't offer still shows its name and not the prompt.
  const current = allTypes.find(({ value }) => value === type)

  // An effect event, so it compares the latest `type` and list without making them reasons to run.
  // It also runs after the first render.
  const dropUnofferedType = useEffectEvent(() => {
    // Other methods keep the choice even if the list lacks it. If "A" is chosen and a method paid
    // by data offers only "B" and "C", the type becomes empty and the prompt returns.
    if (isPaidByData(uploadMethod) && !offeredTypes.some(({ value }) => value === type)) setType('')
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another method takes a chosen type away
  useEffect(() => dropUnofferedType(), [uploadMethod])

  return (
    <View style={style}>
      <ResearchInputHeader text="데이터 수집 방법" required />
      <FormDropdown
        label="데이터 수집 방법"
        data={offeredTypes}
        text={current?.displayName ?? '수집 방법 선택'}
        isChosen={type !== ''}
        editable={editable}
        onSelect={({ value }) => setType(value)}
        style={styles.dropdown}
      />
      {isPaidByData(uploadMethod) && (
        <TextInputSubText
          visible
          color="BLUE"
          text={`${methodName} 등록 시, 일부 방법만 지원됩니다.`}
          style={fieldStyles.hint}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  dropdown: { alignSelf: 'flex-end', width: moderateScale(190), marginTop: moderateScale(10) },
})
