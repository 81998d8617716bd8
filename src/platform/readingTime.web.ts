/** Browsers have no setting for it. */
export const recommendedTime = async (usual: number): Promise<number> => usual;
