/*
 * Renders the text inputs as live fields. Inputs that share one props shape are listed in a table
 * and drawn by one small component, each with its own text state, while `BorderedTextInputV2` is
 * written out to show its active, masked, loading and error forms. A small hook supplies the value
 * and setter that are spread into the input props.
 */
import { type ComponentType, useState } from 'react'
import { StyleSheet, type TextInputProps, View } from 'react-native'
import { MagnifierSymbol } from '@/Component/Symbol'
import {
  AuthTextInput,
  AuthTextInputName,
  BaseTextInput,
  BlackBorderTextInput,
  BlackLinedTextInput,
  BlackTextInput,
  BorderedTextInput,
  BorderedTextInputV2,
  LinedTextInput,
  NewLinedTextInput,
  RoundTextInput,
} from '../Input'
import { GallerySection, Samples } from './GallerySection'

/**
 * Each key is at once the caption, the accessible label and the lookup name. An input can join
 * only if it takes its settings through a `props` object; `BorderedTextInputV2` and
 * `BlackTextInput` are drawn by hand instead.
 */
const members: Record<string, ComponentType<{ props?: TextInputProps }>> = {
  BaseTextInput,
  BorderedTextInput,
  NewLinedTextInput,
  BlackBorderTextInput,
  BlackLinedTextInput,
  RoundTextInput,
  LinedTextInput,
  AuthTextInput,
}

/**
 * The returned names match the `TextInput` props, so the result can be spread straight in. It
 * calls `useState`, so it must run unconditionally and in the same order on each render.
 */
const useText = (first = '') => {
  const [value, onChangeText] = useState(first)
  return { value, onChangeText }
}

/**
 * A component per input gives each one its own hook state, so typing in one doesn't render the
 * others again. `name` must be a key of `members`, or there is no component to draw.
 */
const Sample = ({ name }: { name: string }) => {
  const Member = members[name]
  return (
    <Samples name={name}>
      <Member props={{ ...useText(), placeholder: '내용을 입력해 주세요', 'aria-label': name }} />
    </Samples>
  )
}

export const InputSection = () => {
  // These three fields keep their text in the section itself, so an edit to one renders the whole
  // section again.
  const email = useText('owl@example.com')
  const password = useText('비밀번호123')
  const nickname = useText('부엉이')
  return (
    <GallerySection title="Input">
      <Samples name="BorderedTextInputV2">
        <View style={styles.field}>
          <BorderedTextInputV2
            color="PURPLE"
            headerText="이메일"
            active
            props={{ ...email, keyboardType: 'email-address' }}
          />
        </View>
        <View style={styles.field}>
          <BorderedTextInputV2
            color="PURPLE"
            headerText="비밀번호"
            props={{ ...password, secureTextEntry: true }}
            RightComponent={<MagnifierSymbol size={18} />}
          />
        </View>
        <View style={styles.field}>
          <BorderedTextInputV2 color="PURPLE" headerText="닉네임" loading error props={nickname} />
        </View>
        <BorderedTextInputV2 loading={false} props={{ placeholder: 'BLACK', 'aria-label': 'BLACK' }} />
      </Samples>
      {Object.keys(members).map(name => (
        <Sample key={name} name={name} />
      ))}
      <Samples name="AuthTextInputName, BlackTextInput">
        <AuthTextInputName name="현재 비밀번호" />
        <BlackTextInput placeholder="댓글을 남겨 보세요" multiline numberOfLines={3} />
      </Samples>
    </GallerySection>
  )
}

const styles = StyleSheet.create({ field: { marginBottom: 8 } })
