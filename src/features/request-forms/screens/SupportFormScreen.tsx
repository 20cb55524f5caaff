import { SupportForm } from '../components/support/SupportForm'

export default function SupportFormScreen() {
  return <SupportForm type="support" />
}
