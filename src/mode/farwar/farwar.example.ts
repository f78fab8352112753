/*
 * Opens the screens of the guild war and its battle with a prepared state. Each entry calls war()
 * first, because the screens read locks, wins and rewards from FarwarProxy when they open.
 */
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import { exampleLord } from "../../lobby/exampleLord";
import { FarwarProxy } from "../../model/union/FarwarProxy";
import { FarwarEnterPanel } from "./FarwarEnterPanel";
import { FarwarRewardPanel } from "./FarwarRewardPanel";

/** The war in the middle of the day: some stages are won, and somebody fights. */
function war(): void {
    exampleLord();
    const { list } = FarwarProxy.instance;
    // Makes one value for each stage, in the order of the list: 9 for the ids 8 and 11, null for
    // the others.
    FarwarProxy.instance.updateLock(list.map(({ baseInfo: { id } }) => (id === 8 || id === 11 ? 9 : null)));
    FarwarProxy.instance.updateFinish([1, 2, 3, 4, 5, 6, 9]);
}

export default {
    UNION_FARWAR_UI: () => {
        war();
        // The jump is given as a callback, so the scene opens once the group's assets have been
        // checked.
        AssetDict.checkGroup(ConstData.UNION, () => void SceneManager.instance.jump(SceneID.UNION_FARWAR));
    },
    UNION_FARWAR_ENTER_UI: () => {
        war();
        new FarwarEnterPanel().initilize(FarwarProxy.instance.list[6]);
    },
    UNION_FARWAR_REWARD_UI: () => {
        war();
        new FarwarRewardPanel().show();
    },
    FARWAR_BATTLE: () => {
        war();
        void SceneManager.instance.createBattle(Location.FARWAR, FarwarProxy.instance.list[6], false, false);
    },
};
