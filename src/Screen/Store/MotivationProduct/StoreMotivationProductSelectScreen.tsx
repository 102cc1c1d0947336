/*
 * Lets the member pick one product and saves it as their motivation product. The products come
 * from the operation store, while the pick is local until it is confirmed. Confirming sends it to
 * the server, puts the user from the reply into the user store and goes back. Without a reply the
 * screen stays open with the pick intact, so the member can try again.
 */
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { axiosSetMotivationProduct } from '@/Api/users'
import { RadiusButtonNew } from '@/Component/Button'
import { ScreenHeader } from '@/Component/Header'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { HOME_LOGS } from '@/Model/logs/home'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { findChange } from '@/Store/Member/findChange'
import { rememberUser } from '@/Store/Member/rememberUserInfo'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { MotivationProduct } from './MotivationProduct'

/** The member chooses what to collect credits for. */
export const StoreMotivationProductSelectScreen = () => {
  const navigation = useAppNavigation()
  const products = useOperationStore(state => state.products)
  // Undefined means that nothing is picked, which disables the button. Pressing the picked row
  // again leads back to this.
  const [selectedId, setSelectedId] = useState<string>()
  const [saving, save] = useBusy()

  const confirm = () =>
    save(async () => {
      // Logged before any check, so it counts presses of the button and not successful changes.
      makeFirebaseLogEvent(HOME_LOGS.landing.motivation.change_motivation_product)
      // The button is disabled in this case too; here the check also tells TypeScript that the id
      // is a string.
      if (!selectedId) return
      // Has to come before the request, as newest belongs to the user as remembered at this point.
      // It is applied to the user in the reply before that one is stored.
      const { newest } = rememberUser()
      // The second argument recognises a user whose motivation product is already the picked one,
      // that is, one for whom the change has taken place.
      const reply = await axiosSetMotivationProduct(
        { productId: selectedId },
        findChange(user => user.motivationProduct?.productId === selectedId),
      )
      if (!reply) return
      // Not each kind of reply carries a user. One without still counts as success: the store is
      // left alone and the screen closes.
      if ('updatedUser' in reply) useUserStore.getState().setUser(newest(reply.updatedUser))
      navigation.goBack()
    })

  // A pick doesn't change the list's data, and FlatList skips drawing while its props stay equal.
  // Passing selectedId as extraData is what makes the rows show the new check mark.
  return (
    <View style={styles.screen}>
      <ScreenHeader LeftComponents="BACK_BUTTON" />
      <View style={styles.titles}>
        <H1 role="heading" style={styles.title}>
          교환하고 싶은 답례품을 선택해주세요
        </H1>
        <H3 style={styles.subtitle}>어떤 답례품으로 교환해볼까요?</H3>
      </View>
      <FlatList
        role="radiogroup"
        data={products}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => (
          <MotivationProduct
            product={item}
            selected={item._id === selectedId}
            onPress={() => setSelectedId(item._id === selectedId ? undefined : item._id)}
          />
        )}
        extraData={selectedId}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <View style={styles.bar}>
        <RadiusButtonNew
          color="PURPLE"
          text="확인"
          disabled={!selectedId}
          loading={saving}
          onPress={confirm}
        />
      </View>
    </View>
  )
}

const { grey } = themeColors()
/**
 * The bar floats above the end of the list. The list's large bottom padding lets the last product
 * scroll clear of it, so the two have to be changed together.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: grey.white },
  titles: { gap: 6, paddingVertical: moderateScale(12), paddingHorizontal: 20 },
  title: { ...font.bold, fontSize: moderateScale(18) },
  subtitle: { color: grey.mild },
  list: { paddingHorizontal: 20, paddingBottom: moderateScale(110) },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    padding: moderateScale(16),
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
})
