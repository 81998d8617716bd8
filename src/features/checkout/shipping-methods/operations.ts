/*
 * Wraps the shipping methods request as a store operation that can be dispatched.
 */
import { operation } from '@/core/store/operation';
import { ShippingMethodsApi } from './api';

export const getShippingMethods = operation(
  'getShippingMethods',
  () => ShippingMethodsApi.getShippingMethods(),
  { resource: 'shipping methods' },
);
