import { standsInPhoneFrame } from '@/platform/phoneFrame';

if (!standsInPhoneFrame()) require('./src/app/start');
