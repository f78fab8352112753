import { StarAreaInforVO } from "./StarAreaInforVO";

/** An area of the realms. */
export class AreaRealmInforVO extends StarAreaInforVO {}
