import { StarAreaInforVO, type StarAreaInforVORow } from "./StarAreaInforVO";

export type AreaRealmInforVORow = StarAreaInforVORow;

/** An area of the realms. */
export class AreaRealmInforVO extends StarAreaInforVO {}
