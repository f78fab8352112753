import { texts } from "../../core/texts";

/** Texts of the friends. */
export const FriendText = texts({
    CHOOSE_FRIEND: 693,
    FRIEND_COUNT: 694,
    NUMBER_HINT: 697,
    SECONDS_AGO: 698,
    MINUTES_AGO: 699,
    HOURS_AGO: 700,
    ONLINE: 703,
    OFFLINE: 704,
    ASK_END_FRIENDSHIP: 706,
});
