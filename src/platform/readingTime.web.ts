/** Browsers have no such setting. */
export const recommendedTime = async (usual: number): Promise<number> => usual;
