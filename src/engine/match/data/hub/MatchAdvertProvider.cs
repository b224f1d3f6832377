namespace ME.Data;

public enum MatchAdvertProvider { NO_EXTERNAL_ADS = 0, SELF_HOSTED = 1, AD_PROVIDER = 2, OTHER = 99 }
