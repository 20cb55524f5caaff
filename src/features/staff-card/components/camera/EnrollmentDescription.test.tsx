import { render, screen } from '@testing-library/react-native'
import { i18n } from '@/i18n/i18n'
import type { EnrollmentStep, ProcessStatus } from '../../model/CaptureProcess'
import { EnrollmentDescription } from './EnrollmentDescription'

jest.mock('@/design-system/assets/LottieView', () => ({ LottieView: () => null }))

beforeAll(() => i18n.changeLanguage('en'))

const HOLD = 'Hold your face in frame'
const STRAIGHT = 'Please look straight.'
const TURN = 'Please turn your face around 30 degree to the right.'

test.each<[ProcessStatus, EnrollmentStep, number, string[]]>([
  ['initial', 'stabilize', 0, []],
  ['ready', 'stabilize', 0, [HOLD]],
  ['verifying', 'stabilize', 106, ['Face out of frame']],
  ['ready', 'stabilize', 145, ['']],
  ['ready', 'frontal', 133, [STRAIGHT, 'Invalid skewed face']],
  ['verifying', 'skewed', 0, [TURN]],
  ['ready', 'masked', 147, [STRAIGHT]],
  ['loading', 'skewed', 0, ['Processing...']],
  ['verified', 'frontal', 0, []],
  ['success', 'skewed', 0, []],
])(
  'shows the instruction and error for status %s, step %s and code %i',
  (processStatus, enrollStep, errorCode, texts) => {
    render(<EnrollmentDescription {...{ processStatus, enrollStep, errorCode }} />)
    const shown = screen.queryAllByText(/.*/).map(({ props }) => props.children)
    expect(shown.flat().map((text) => text ?? '')).toEqual(texts)
  },
)
