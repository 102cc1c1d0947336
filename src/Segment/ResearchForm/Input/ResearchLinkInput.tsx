/*
 * Takes a link, has it checked while it is typed and shows the outcome as a badge and a line of
 * text. The form around it holds both the typed link and the accepted one; only the progress of
 * the check is local state. Each edit stores the text, turns the spinner on and hands the text to
 * the link check, whose callback then reports the accepted link and whether checking goes on. The
 * status text is derived on each render from these values and from the store's list of supported
 * links. Below the field, a foldable list names the supported services.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { CircleCheckBox } from '@/Component/Choice'
import { NewLinedTextInput } from '@/Component/Input'
import { DownCaretSymbol, UpCaretSymbol } from '@/Component/Symbol'
import { TextInputSubText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import type { InputProps } from '../formProps'
import { lockedLook } from '../lockedLook'
import { ResearchInputHeader } from '../ResearchInputHeader'
import { fieldStyles } from './fieldStyles'
import { createLinkCheck } from './linkCheck'
import { getLinkStatus } from './linkStatus'

interface Props extends InputProps {
  /**
   * When false, the text can't be edited and takes the locked colour; the list of services can
   * still be unfolded.
   */
  editable?: boolean
  /** The address as typed. */
  link: string
  setLink: (link: string) => void
  /** The address that the check has accepted; empty while there is none. */
  validLink: string
  setValidLink: (link: string) => void
}

/** Takes the address of the page on which participants take part, and looks whether it can be reached. */
export const ResearchLinkInput = ({
  editable = true,
  link,
  setLink,
  validLink,
  setValidLink,
  style,
}: Props) => {
  const [checking, setChecking] = useState(false)
  // `createLinkCheck` is passed uncalled, so React runs it once and each mounted input keeps one
  // check for its lifetime. The effect below returns `close` itself as its cleanup, which ends the
  // check on unmount. React calls it detached from its object, so `close` must not depend on
  // `this`.
  const [linkCheck] = useState(createLinkCheck)
  useEffect(() => linkCheck.close, [linkCheck])

  const isSupported = useDynamicResearchConstant(state => state.getIsSupportedLink(link))
  const status = getLinkStatus({ validLink, checking, isSupported })
  // Only typing starts a check. A link that the form puts in by itself is shown with whatever
  // `validLink` comes along with it.
  const onChangeText = (text: string) => {
    setLink(text)
    // Comes before `check`, so that a callback which answers at once with `checking` false has the
    // last word. The other way round, the spinner would stay on.
    setChecking(true)
    // May report more than once, as `found.checking` tells each time whether the spinner stays.
    linkCheck.check(text, found => {
      setValidLink(found.validLink)
      setChecking(found.checking)
    })
  }

  return (
    <View style={style}>
      <ResearchInputHeader text="연결 페이지 링크 🔗" required />
      <View style={fieldStyles.field}>
        <NewLinedTextInput
          active={validLink !== ''}
          activeBorderColor="#8BBFF5"
          style={[styles.field, !editable && { color: lockedLook.color }]}
          props={{
            accessibilityLabel: '연결 페이지 링크',
            placeholder: 'https://forms.gle/abcd1234',
            maxLength: 160,
            keyboardType: 'url',
            autoCapitalize: 'none',
            autoCorrect: false,
            selectionColor: blue.main,
            editable,
            value: link,
            onChangeText,
          }}
        />
        <View style={styles.badge}>
          {checking ? (
            <ActivityIndicator size={18} color={blue.main} />
          ) : (
            <CircleCheckBox size={18} active={validLink !== ''} activeColor={blue.main} />
          )}
        </View>
      </View>
      {link !== '' && <TextInputSubText visible color={status.color} text={status.text} />}
      <SupportedServices />
    </View>
  )
}

const SupportedServices = () => {
  const [expanded, setExpanded] = useState(false)
  const forms = useDynamicResearchConstant(state => state.forms)
  // An empty array adds nothing in `flatMap`, so forms without a name or with an empty one leave
  // no gap: "A", nothing and "B" become "A, B".
  const names = forms.flatMap(({ formName }) => formName || [])
  const Caret = expanded ? UpCaretSymbol : DownCaretSymbol
  return (
    <View style={styles.services}>
      <TouchableOpacity
        role="button"
        aria-expanded={expanded}
        activeOpacity={1}
        onPress={() => setExpanded(!expanded)}
        style={styles.servicesHeader}
      >
        <Text style={styles.servicesTitle}>호환되고 있는 서비스</Text>
        <Caret size={18} color={grey.icon} />
      </TouchableOpacity>
      {expanded && <Text style={styles.names}>{names.join(', ')}</Text>}
    </View>
  )
}

/**
 * Read once when the module loads. The components above may use these constants although they
 * stand further down, because they touch them only while rendering, after the whole module has
 * run.
 */
const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  field: { paddingLeft: 0, paddingRight: moderateScale(32) },
  badge: { position: 'absolute', top: 0, right: 0, bottom: 0, justifyContent: 'center' },
  services: { marginTop: moderateScale(12) },
  servicesHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: moderateScale(36),
  },
  servicesTitle: { ...font.bold, fontSize: moderateScale(13), color: grey.main },
  names: { ...font.regular, fontSize: moderateScale(12), lineHeight: moderateScale(18), color: grey.mild },
})
