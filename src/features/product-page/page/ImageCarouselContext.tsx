import { createContext, type ReactNode, use, useState } from 'react';

type CarouselIndex = [index: number, setIndex: (index: number) => void];

const ImageCarouselContext = createContext<CarouselIndex>([0, () => {}]);

/** Which picture goes with what the shopper has chosen last. */
export function ImageCarouselProvider({ children }: { children: ReactNode }) {
  return <ImageCarouselContext value={useState(0)}>{children}</ImageCarouselContext>;
}

export const useCarouselIndex = () => use(ImageCarouselContext);
