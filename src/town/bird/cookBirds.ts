/*
 * Turns birds into rewards. The yield of each bird is merged into one list while the bird leaves
 * the player's list; then the rewards are added and the honour goal advances, and the list is
 * returned once the save is done.
 */
import { HonorGoal } from "../../config/ids/Progress";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { BirdProxy } from "../../model/bird/BirdProxy";
import type { BirdVO } from "../../model/bird/BirdVO";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { HonorProxy } from "../../model/task/HonorProxy";
import { StoreProxy } from "../../net/store/StoreProxy";

/** The birds are gone; what they gave is saved before it is shown. */
export async function cookBirds(birds: readonly BirdVO[]): Promise<RewardVO[]> {
    const rewards: RewardVO[] = [];
    // `birds` must not be the proxy's own list, since removing from an array while walking it
    // would skip birds.
    for (const bird of birds) {
        RewardUtils.concatList(bird.countCook(), rewards);
        ArrayUtils.remove(bird, BirdProxy.instance.list);
    }
    RewardUtils.addMulti(rewards, false);
    HonorProxy.instance.addProcess(HonorGoal.BIRD_COOKED);
    await StoreProxy.instance.saveAwait();
    return rewards;
}
