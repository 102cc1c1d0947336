/** What the emotion diary offers. */
export const emotions = [
  {
    value: 'LOVE',
    name: '사랑',
    description: '연인, 가족, 친구 등에 대한 사랑과 애정에서 오는 따뜻함을 느꼈어요.',
  },
  {
    value: 'SURPRISE',
    name: '놀람',
    description: '예상치 못한 일로 인한 긍정적 또는 부정적 놀라움을 느꼈어요.',
  },
  {
    value: 'ANGER',
    name: '분노',
    description: '불의, 좌절감, 짜증 등으로 인해 강한 불쾌감을 느꼈어요.',
  },
  {
    value: 'JOY',
    name: '기쁨',
    description: '행복, 만족, 감사함 등 긍정적인 감정으로 인해 기쁨을 느꼈어요.',
  },
  {
    value: 'GUILT',
    name: '죄책감',
    description: '잘못된 행동이나 말로 인해 스스로 후회와 자책을 느꼈어요.',
  },
  { value: 'SADNESS', name: '슬픔', description: '상실, 좌절, 그리움 등으로 인해 우울한 감정을 느꼈어요.' },
  {
    value: 'ANTICIPATION',
    name: '기대',
    description: '앞으로 다가올 일에 대한 기대와 설렘, 혹은 불안감을 느꼈어요.',
  },
  { value: 'BOTHER', name: '무기력함', description: '지침, 피로, 의욕 상실 등을 느꼈어요.' },
  { value: 'FEAR', name: '두려움', description: '불안, 공포, 걱정 등 미래에 대한 불확실성을 느꼈어요.' },
]
