using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace LadleLane.Engine;

/// <summary>
/// Searches the tables in which an assembly describes itself. Reflection would have to load every one of its types for that,
/// which takes a tenth of a second and many megabytes.
/// </summary>
public sealed unsafe class AssemblyIndex(Assembly assembly)
{
    private readonly MetadataReader tables = assembly.TryGetRawMetadata(out var start, out var length)
        ? new MetadataReader(start, length)
        : throw new NotSupportedException($"{assembly} has no tables");

    private ILookup<string, int>? typesByName;

    /// <summary>All types of that name, in any namespace or class.</summary>
    public IEnumerable<Type> TypesCalled(string name)
    {
        typesByName ??= tables.TypeDefinitions.ToLookup(NameOf, type => MetadataTokens.GetToken(type));
        return typesByName[name].Select(assembly.ManifestModule.ResolveType);
    }

    /// <summary>The types and members that carry an attribute, of this assembly or of one that it uses.</summary>
    public IEnumerable<MemberInfo> Carrying(Type attribute)
    {
        var carriers = UsesOf(attribute).Select(use => MetadataTokens.GetToken(use.Parent)).Distinct().Order();
        return carriers.Select(token => assembly.ManifestModule.ResolveMember(token)!);
    }

    /// <summary>
    /// For an attribute whose first value is a text: those texts, each with the type that carries it. None is loaded before its turn.
    /// </summary>
    public IEnumerable<(string Text, Func<Type> Carrier)> TextsOf(Type attribute) => UsesOf(attribute).Select(use =>
    {
        var values = tables.GetBlobReader(use.Value);
        values.ReadUInt16();
        var token = MetadataTokens.GetToken(use.Parent);
        return (values.ReadSerializedString()!, (Func<Type>)(() => assembly.ManifestModule.ResolveType(token)));
    });

    private IEnumerable<CustomAttribute> UsesOf(Type attribute) => tables.CustomAttributes
        .Select(tables.GetCustomAttribute)
        .Where(use => tables.StringComparer.Equals(NameOf(use), attribute.Name));

    private StringHandle NameOf(in CustomAttribute use)
    {
        if (use.Constructor.Kind == HandleKind.MethodDefinition)
            return tables.GetTypeDefinition(tables.GetMethodDefinition((MethodDefinitionHandle)use.Constructor).GetDeclaringType()).Name;
        var owner = tables.GetMemberReference((MemberReferenceHandle)use.Constructor).Parent;
        return owner.Kind == HandleKind.TypeReference ? tables.GetTypeReference((TypeReferenceHandle)owner).Name : default;
    }

    private string NameOf(TypeDefinitionHandle type) => tables.GetString(tables.GetTypeDefinition(type).Name);
}
