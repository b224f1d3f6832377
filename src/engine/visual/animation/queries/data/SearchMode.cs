/*
 * Tells a search for any from one for all; Any is the default value.
 */
namespace VisualEngine;

public enum SearchMode { Any, All }
