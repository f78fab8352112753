import { SegmentInforVO, type SegmentInforVORow } from "./SegmentInforVO";

export type BirdPkInforVORow = SegmentInforVORow;

/** A segment of the bird arena. */
export class BirdPkInforVO extends SegmentInforVO {}
