export { PaymentMethodsView } from './choosing/PaymentMethodsView'
