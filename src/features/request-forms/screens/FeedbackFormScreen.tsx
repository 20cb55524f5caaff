import { SupportForm } from '../components/support/SupportForm'

export default function FeedbackFormScreen() {
  return <SupportForm type="feedback" />
}
