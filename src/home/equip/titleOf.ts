import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { EquipVO } from "../../model/equip/EquipVO";

/** A piece of equipment as its tip begins: the slot and its name in the colour of its quality. */
export const titleOf = ({ equipInfo, quality }: EquipVO): string =>
    TxtUtils.setColor(`${Lang.BODY_NAME[equipInfo.body]}·${equipInfo.name}`, ConstData.COLOR[quality]);
