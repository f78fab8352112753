// Days and hours are those of the players, wherever the machine stands.
process.env.TZ ||= "Asia/Shanghai";
