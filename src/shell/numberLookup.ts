// Apart from its feature, so that it comes after the start: what screens import the plain way, too, would join that.
import '@/features/contacts-support'
