import { ScrollView, StyleSheet, View } from 'react-native'
import { PillButton } from '@/Component/Button'
import { FunctionRow, MenuBox } from '@/Component/Menu'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { APP_VERSION } from '@/Model/settings'
import { useAppNavigation } from '@/Navigation/navigation'
import { openAppStore } from '@/Navigation/outsidePages'
import { font } from '@/Resource/font'
import { doesAppMeetRequiredVersion } from '@/Store/appVersion'
import { useDynamicCompanyConstant } from '@/Store/Constants/dynamicCompanyConstant'
import { useReading } from '@/Store/useReading'
import { MypageScreen } from '../MypageScreen'

const companyRows = {
  companyName: '상호명',
  representative: '대표',
  personalInformationProtectionOfficer: '개인정보보호책임자',
  address: '주소',
  officeNumber: '전화번호',
  businessNumber: '사업자 등록번호',
  mailOrderSalesRegistrationNumber: '통신판매번호',
} as const

/** The app's version, its terms, and who stands behind it. */
export const MypageTolvaneInfoScreen = () => {
  const navigation = useAppNavigation()
  const company = useDynamicCompanyConstant()
  return (
    <MypageScreen title="톨바네 정보">
      <ScrollView contentContainerStyle={styles.content}>
        <MenuBox title="약관 및 정책">
          <Version />
          <FunctionRow text="서비스 이용약관" onPress={() => navigation.navigate('ServiceTermsScreen', {})} />
          <FunctionRow
            text="개인정보 처리방침"
            onPress={() => navigation.navigate('PrivacyTermsScreen', {})}
          />
        </MenuBox>
        <MenuBox title="회사 소개">
          {(Object.keys(companyRows) as (keyof typeof companyRows)[]).map(key => (
            <H4 key={key} style={styles.company}>
              {`${companyRows[key]}  •   ${company[key]}`}
            </H4>
          ))}
        </MenuBox>
      </ScrollView>
    </MypageScreen>
  )
}

const Version = () => {
  const isGood = useReading(doesAppMeetRequiredVersion)
  return (
    <View style={styles.version}>
      <H3 style={styles.label}>버전 정보</H3>
      <H4 style={styles.state}>{isGood ? '    최신 버전입니다.' : '    최신 버전이 아닙니다.'}</H4>
      <H3 style={styles.number}>{APP_VERSION}</H3>
      {!isGood && <PillButton text="업데이트" props={{ onPress: openAppStore }} />}
    </View>
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  content: { gap: moderateScale(16), paddingVertical: moderateScale(12), paddingHorizontal: 16 },
  version: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  label: { ...font.medium, color: grey.deep },
  state: { flex: 1, color: grey.mild },
  number: { ...font.semibold, color: purple.text },
  company: { paddingVertical: moderateScale(7), color: grey.main, lineHeight: moderateScale(19) },
})
