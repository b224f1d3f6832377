using System.Reflection;
using System.Runtime.CompilerServices;

namespace Desktop;

/// <summary>
/// The runtime compiles a method when it is first called, and a page calls hundreds in its first frame. This has them
/// compiled on an idle processor while the loading bar runs.
/// </summary>
internal static class EarlyCompiler
{
    private const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    public static void Start()
    {
        Type[] members =
            [typeof(Window), typeof(Platform.Widget), typeof(Zavo.ZavoController), typeof(Content.MenuPictures), typeof(ME.cMatch)];
        foreach (Type member in members)
            new Thread(() => Compile(member.Assembly)) { IsBackground = true, Priority = ThreadPriority.Lowest }.Start();
    }

    private static void Compile(Assembly assembly)
    {
        foreach (Type type in assembly.GetTypes())
        {
            foreach (MethodBase method in type.GetMethods(Own).Concat<MethodBase>(type.GetConstructors(Own)))
            {
                if (!method.ContainsGenericParameters && method.GetMethodBody() != null)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
            }
        }
    }
}
