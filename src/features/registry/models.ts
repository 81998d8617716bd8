import { type RecordOf, record } from '@/core/records/record';

export const RegistryModel = record({ id: '', name: '', registryType: '', eventDate: '' });
export type RegistryModel = RecordOf<typeof RegistryModel>;
