export const AttributeNoticeCallout = () => null;
