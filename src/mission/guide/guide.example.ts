import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { SceneManager } from "../../core/scene/SceneManager";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { StoreProxy } from "../../net/store/StoreProxy";

/** The first lessons, as a new lord meets them. */
const lesson = (id: number) => () => {
    StoreProxy.instance.startNew();
    HeroProxy.instance.addEmploy(413);
    const start = () => void SceneManager.instance.createBattle(1, MissionProxy.instance.getVO(id), false, false);
    AssetDict.checkGroup(ConstData.GROUP_HOME, start);
};

export default { LESSON_101: lesson(101), LESSON_102: lesson(102) };
