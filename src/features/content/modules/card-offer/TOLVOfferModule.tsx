import type { TOLVOfferModel } from './model';

export const TOLVOfferModule = (_: { module: TOLVOfferModel }) => null;
