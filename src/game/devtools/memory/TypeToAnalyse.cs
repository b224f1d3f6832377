namespace Zavo;

/// <summary>The kinds of loaded objects that the memory viewer can list.</summary>
public enum TypeToAnalyse { Texture, GameObject, EveryObject, ScriptBehaviour, Materials, Animations, MeshFilter, Mesh }
