/*
 * Three ways into the tutorial, all on a newly started store. The store is reset first and the
 * hero hired after it, because the hire has to land in the new state. The lessons then go to a
 * mission battle, and the equipment guide goes to the home scene with a guide object as its
 * parameter.
 */
import { Hero } from "../../config/ids/Hero";
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { SceneParam } from "../../core/scene/SceneParam";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { EquipProxy } from "../../model/equip/EquipProxy";
import { GoodUtils } from "../../model/good/GoodUtils";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { Guide_Put_Equip_Obj } from "./Guide_Put_Equip_Obj";

/** The first lessons, as a new lord meets them. */
const lesson = (id: number) => () => {
    StoreProxy.instance.startNew();
    HeroProxy.instance.addEmploy(Hero.FIRST);
    // The battle is created inside a callback that is handed to the check of the home asset group,
    // not directly.
    const start = () => void SceneManager.instance.createBattle(Location.MISSION, MissionProxy.instance.getVO(id), false, false);
    AssetDict.checkGroup(ConstData.GROUP_HOME, start);
};

/** The first minutes in town. */
const firstGuide = () => {
    StoreProxy.instance.startNew();
    HeroProxy.instance.addEmploy(Hero.FIRST);
    // Slots 0 to 6 pick the rows 7000, 7100 and so on up to 7600, one piece for each slot.
    for (let slot = 0; slot < 7; slot++) EquipProxy.instance.list.push(GoodUtils.createEquip(row("equip", 7000 + 100 * slot)));
    void SceneManager.instance.jump(SceneID.HOME, { type: SceneParam.GUIDE, data: new Guide_Put_Equip_Obj() });
};

export default { LESSON_101: lesson(101), LESSON_102: lesson(102), GUIDE_EQUIP: firstGuide };
