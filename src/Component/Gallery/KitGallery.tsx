/*
 * Stacks the sections of the kit in one scrolling page under a level-one title; their order in the
 * JSX is their order on screen. `PopupHost` wraps everything, including `ToastHost`. `ToastHost`
 * is a sibling after the scroll view, not a child of it, so it doesn't move with the scrolled
 * content.
 */
import { ScrollView, StyleSheet, Text } from 'react-native'
import { PopupHost } from '@/Component/Menu'
import { themeColors } from '@/Component/Theme/theme'
import { ToastHost } from '@/Component/Toast'
import { font } from '@/Resource/font'
import { BannerSection } from './BannerSection'
import { ButtonSection } from './ButtonSection'
import { ChoiceSection } from './ChoiceSection'
import { ContainerSection } from './ContainerSection'
import { HeaderSection } from './HeaderSection'
import { IconSection } from './IconSection'
import { InputSection } from './InputSection'
import { MenuSection } from './MenuSection'
import { ModalSection } from './ModalSection'
import { SymbolSection } from './SymbolSection'
import { TextSection } from './TextSection'
import { ThemeSection } from './ThemeSection'
import { ToastSection } from './ToastSection'

const { grey } = themeColors()

/** The whole kit on one page, in its states. Each family adds its section here. */
export const KitGallery = () => (
  <PopupHost>
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text role="heading" aria-level={1} style={styles.title}>
        톨바네 키트
      </Text>
      <ThemeSection />
      <TextSection />
      <SymbolSection />
      <IconSection />
      <ButtonSection />
      <ContainerSection />
      <HeaderSection />
      <ModalSection />
      <ToastSection />
      <InputSection />
      <ChoiceSection />
      <MenuSection />
      <BannerSection />
    </ScrollView>
    <ToastHost />
  </PopupHost>
)

/**
 * `gap` and `padding` belong to `content`, the container that lays out the sections; on `page` the
 * gap wouldn't separate them. `page` takes the height that its parent offers.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ECEEF3' },
  content: { gap: 12, padding: 12 },
  title: { padding: 8, ...font.bold, fontSize: 24, color: grey.black },
})
