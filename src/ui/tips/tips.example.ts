/*
 * Opens tooltips with sample data through TipManager, each under the name of its layout. Nothing
 * opens until an entry is called.
 */
import type { EquipInforVO } from "../../config/goods/EquipInforVO";
import { Good } from "../../config/ids/Good";
import { row } from "../../config/row";
import { GoodProxy } from "../../model/good/GoodProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { GrailUtils } from "../../model/grail/GrailUtils";
import { TipID } from "./TipID";
import { TipManager } from "./TipManager";

export default {
    TIP_GOOD_UI: () => TipManager.instance.show(TipID.GOOD, GoodProxy.instance.row(Good.OLD_JAR)),
    // The cast on the result of find assumes that at least one configured good is equipment.
    TIP_EQUIP_UI: () =>
        TipManager.instance.show(
            TipID.EQUIP,
            GoodUtils.createEquip(GoodProxy.instance.configs.find(row => row.isEquip) as EquipInforVO, 4),
        ),
    TIP_GRAIL_UI: () => TipManager.instance.show(TipID.GRAIL, row("grail", 1)),
    TIP_GRAIL_BAG_UI: () => {
        const grail = GrailUtils.create(1, true)!;
        // A level above 0 is needed for the tooltip to show one, here as "+3".
        grail.level.setv(3);
        TipManager.instance.show(TipID.GRAIL_BAG, grail);
    },
    TIP_PAPER_UI: () =>
        TipManager.instance.show(TipID.PAPER, "头名领金锭，第二名领米，第三名领夸奖。<br>奖励在每周一清晨送到，来晚了米会凉。"),
    // There is no target here, so the stage position is given directly.
    TIP_STRING_UI: () =>
        TipManager.instance.show(TipID.STR, { str: "吃饱了打仗，力气多两成。<br>吃撑了，少三成。", pos: { x: 480, y: 270 } }),
};
