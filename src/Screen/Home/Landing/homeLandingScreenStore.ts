import type { ScrollView } from 'react-native'
import { create } from 'zustand'
import { createTopView } from '@/Navigation/topView'

export const useHomeLandingScreenStore = create(() => ({
  homeScrollViewRef: createTopView<ScrollView>(),
}))
