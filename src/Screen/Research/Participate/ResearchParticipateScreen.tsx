/*
 * Opens a project's form in a web page and lays the participation's modals over it. The provider
 * builds the store from the route's params and the navigation, and the container starts it once
 * mounted. The page appears when the store has a link, a retry when it has failed. Events from the
 * page go to the store's handlers, whose changes of state the modals then show.
 */
import { useEffect } from 'react'
import { StyleSheet, Text, TouchableOpacity } from 'react-native'
import { FormGround } from '@/Component/Container/FormGround'
import { ScreenHeader } from '@/Component/Header'
import { ListFailed } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { WebPage } from '@/Component/WebPage'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { useAskBeforeReload } from '@/Navigation/useAskBeforeReload'
import { useBackKey } from '@/Navigation/useBackKey'
import { font } from '@/Resource/font'
import { ResearchParticipateModal } from './Modal/ResearchParticipateModal'
import {
  ResearchParticipateScreenProvider,
  useParticipation,
  useResearchParticipateContext,
} from './ResearchParticipateScreenProvider'

/** Somebody answers a project's form, which stands with an outside service. */
export const ResearchParticipateScreen = ({ route }: ScreenProps<'ResearchParticipateScreen'>) => {
  const navigation = useAppNavigation()
  return (
    <ResearchParticipateScreenProvider opening={{ params: route.params, navigation }}>
      <ResearchParticipateScreenContainer />
    </ResearchParticipateScreenProvider>
  )
}

/**
 * Separate from the screen above because the context hooks work only below the provider.
 */
const ResearchParticipateScreenContainer = () => {
  const participation = useParticipation()
  const researchLink = useResearchParticipateContext(state => state.researchLink)
  const failed = useResearchParticipateContext(state => state.failed)
  const canGoBackInPage = useResearchParticipateContext(
    state => state.participatingResearch.participateOptions?.supportWebViewGoBack,
  )
  // Read with `getState()` and so not subscribed to: this counts on these members staying the same
  // as long as the store lives. Values that change, such as `researchLink` and `failed`, are
  // selected above instead.
  const {
    setParticipatingResearchInfo,
    showModal,
    isAnswering,
    webViewRef,
    getInjectedJS,
    onWebViewLoadEnd,
    onWebViewMessage,
  } = participation.getState()

  // Starting and closing belong together here. `close` is returned, not called: React runs it when
  // the screen unmounts or the store is another one. The start is the same action that the retry
  // button uses.
  useEffect(() => {
    participation.getState().setParticipatingResearchInfo()
    return participation.getState().close
  }, [participation])
  // A slip of the thumb must not end an answer that took ten minutes.
  useBackKey(() => true)
  useAskBeforeReload(isAnswering)

  // There are two ways back. The left button concerns the participation and asks first; the right
  // one, shown only where the project's options allow it, goes back within the form's own pages.
  // Its `?.` covers the time when no page is mounted, such as before the link is there.
  return (
    <FormGround style={styles.screen}>
      <ScreenHeader
        title=""
        LeftComponents="BACK_BUTTON"
        onPressLeftComponent={() => showModal('BLOCK_EXIT')}
        RightComponents={
          canGoBackInPage && <ScreenHeaderRightComponent onPress={() => webViewRef.current?.goBack()} />
        }
      />
      {researchLink ? (
        <WebPage
          ref={webViewRef}
          source={{ uri: researchLink }}
          scriptAfter={getInjectedJS()}
          onLoadEnd={onWebViewLoadEnd}
          onMessage={onWebViewMessage}
        />
      ) : null}
      {failed && <ListFailed onRetry={setParticipatingResearchInfo} />}
      <ResearchParticipateModal />
    </FormGround>
  )
}

const ScreenHeaderRightComponent = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.back}>
    <Text style={styles.backText}>뒤로 가기</Text>
  </TouchableOpacity>
)

const { grey } = themeColors()
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: grey.white },
  back: { justifyContent: 'center', minHeight: 44 },
  backText: { ...font.medium, fontSize: moderateScale(13), color: grey.main },
})
