/*
 * Selects which analytics value ServerCallBase.OnAnalyticsEvent logs; NOPARAMS logs the name
 * alone, NONE nothing.
 */
namespace Zavo;

public enum AnalyticsParamType { NOPARAMS, STRING, INT, DOUBLE, LONG, PARAMS, NONE }
