using Msg;

namespace Korvane;

/// <summary>Tables and texts that the server has newer than this client.</summary>
public sealed partial class MainClient
{
    const string LanguageTable = "languages_";

    /// <summary>Newer tables, and texts of the language in use.</summary>
    public async Routine UpdateTable() => await DoRequest<TableA>(OwnTables(), TakeTables);

    /// <summary>Names what is here. That reads all of it, which takes a while the first time.</summary>
    internal static TableR OwnTables()
    {
        var request = new TableR();
        foreach (string name in CfgMgr.TableNames)
        {
            if (name.StartsWith(LanguageTable) && name != LanguageTable + GameData.Language) continue;
            request.TableNames.Add(name);
            request.OldVersions.Add(CfgMgr.GetTableVersion(name));
        }
        return request;
    }

    static void TakeTables(TableA a)
    {
        for (int i = 0; i < a.Rlts.Count; i++)
            switch (a.Rlts[i])
            {
                case TableA.Types.Rlt.NeedUpdate: CfgMgr.SaveTable(a.TableNames[i], a.ByteDatas[i].ToByteArray()); break;
                case TableA.Types.Rlt.NoTable: Log.Warn("没有指定表：" + a.TableNames[i]); break;
            }
    }
}
