import { useMutation } from '@tanstack/react-query'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { showSnackBar } from '@/overlays/hosts/calls'
import { tellFailure } from '../services/tellFailure'

type Options = {
  /** The request counts, wherever the person is by now. */
  onAccepted: () => void
  /** The person still looks at the form. Tells them, and tells the lists with "createRequestSuccess". */
  onSent: () => void
}

/** Sends a form that becomes a request, and tells how it ended. A refused one stays as it is. */
export const useSendForm = <Values>(
  send: (values: Values) => Promise<unknown>,
  { onAccepted, onSent }: Options,
) =>
  useMutation({
    mutationFn: send,
    // Waiting for the network, it would be sent long after the person has given up.
    networkMode: 'always',
    onMutate: () => ({ isStillHere: screenStaysInFront() }),
    onSuccess: (_answer, _values, { isStillHere }) => {
      onAccepted()
      if (isStillHere()) return onSent()
      MyEventEmitter.emit('createRequestSuccess')
      showSnackBar({ txMessage: 'work.messageRequest.inQueueProcessing' })
    },
    onError: (_error, _values, context) => tellFailure(context?.isStillHere),
  })
