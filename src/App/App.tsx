import axios from 'axios'
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native'
import { API_ENDPOINT } from '@/Model/settings'
import { gallery } from './gallery'
import { useTypeface } from './typeface'

export const App = () => {
  useTypeface()
  const [greeting, setGreeting] = useState<string>()
  const [failed, setFailed] = useState(false)

  useEffect(() => {
    axios
      .get<{ notices: { title: string }[] }>(`${API_ENDPOINT}/v1/bootstrap`)
      .then(({ data }) => setGreeting(data.notices[0]?.title))
      .catch(() => setFailed(true))
  }, [])

  if (gallery) return gallery
  return (
    <View style={styles.page}>
      <Text style={styles.name}>톨바네</Text>
      {greeting ? <Text style={styles.greeting}>{greeting}</Text> : null}
      {failed ? <Text style={styles.greeting}>플랫폼에 연결할 수 없어요.</Text> : null}
      {!greeting && !failed ? <ActivityIndicator /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: '#fff' },
  name: { fontFamily: 'Pretendard-Bold', fontSize: 32, color: '#5b4bd6' },
  greeting: { fontFamily: 'Pretendard-Regular', fontSize: 16, color: '#3a3d4a' },
})
