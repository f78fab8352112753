import { SegmentInforVO, type SegmentInforVORow } from "./SegmentInforVO";

export type SoloInforVORow = SegmentInforVORow;

/** A segment of the solo ladder. */
export class SoloInforVO extends SegmentInforVO {}
